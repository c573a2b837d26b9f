-- When a device was last linked or registered: the oldest ones of a player make room for new ones.
ALTER TABLE devices ADD COLUMN linked INTEGER NOT NULL DEFAULT 0;
ALTER TABLE push_devices ADD COLUMN linked INTEGER NOT NULL DEFAULT 0;
