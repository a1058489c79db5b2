export * from '@/common/read';
