-- Times are milliseconds since 1970, days are days since 1970, both UTC.
CREATE TABLE accounts (
    player TEXT PRIMARY KEY,
    account TEXT NOT NULL UNIQUE,
    name TEXT,
    folded_name TEXT UNIQUE,
    tags TEXT NOT NULL DEFAULT '',
    created INTEGER NOT NULL,
    last_login INTEGER NOT NULL,
    banned_until INTEGER,
    level INTEGER NOT NULL DEFAULT 1,
    exp INTEGER NOT NULL DEFAULT 0,
    gear_instance TEXT,
    role TEXT,
    baseline_pace REAL NOT NULL DEFAULT 0,
    fast_pace REAL NOT NULL DEFAULT 0,
    slow_pace REAL NOT NULL DEFAULT 0,
    runs_since_calibration INTEGER NOT NULL DEFAULT 0,
    wallet_address TEXT UNIQUE,
    data_version INTEGER NOT NULL DEFAULT 0
) WITHOUT ROWID;

CREATE TABLE logins (
    player TEXT PRIMARY KEY REFERENCES accounts,
    email TEXT UNIQUE,
    password TEXT,
    contact TEXT,
    contact_status INTEGER NOT NULL DEFAULT 0
) WITHOUT ROWID;

CREATE TABLE devices (
    device TEXT PRIMARY KEY,
    kind TEXT NOT NULL,
    player TEXT NOT NULL REFERENCES accounts
) WITHOUT ROWID;
CREATE INDEX devices_of_player ON devices (player);

CREATE TABLE sessions (
    ticket TEXT PRIMARY KEY,
    player TEXT NOT NULL UNIQUE REFERENCES accounts,
    started INTEGER NOT NULL,
    last_used INTEGER NOT NULL
) WITHOUT ROWID;

CREATE TABLE mail_tokens (
    token TEXT PRIMARY KEY,
    player TEXT NOT NULL REFERENCES accounts,
    purpose TEXT NOT NULL,
    address TEXT NOT NULL,
    sent INTEGER NOT NULL,
    expires INTEGER NOT NULL
) WITHOUT ROWID;
CREATE INDEX mail_tokens_of_player ON mail_tokens (player, purpose);

CREATE TABLE user_data (
    player TEXT NOT NULL REFERENCES accounts,
    key TEXT NOT NULL,
    value TEXT NOT NULL,
    public INTEGER NOT NULL,
    updated INTEGER NOT NULL,
    PRIMARY KEY (player, key)
) WITHOUT ROWID;

CREATE TABLE items (
    instance TEXT PRIMARY KEY,
    player TEXT NOT NULL REFERENCES accounts,
    item TEXT NOT NULL,
    quantity INTEGER CHECK (quantity > 0),
    data TEXT
) WITHOUT ROWID;
CREATE INDEX items_of_player ON items (player);

CREATE TABLE wallet (
    player TEXT NOT NULL REFERENCES accounts,
    currency TEXT NOT NULL,
    amount INTEGER NOT NULL CHECK (amount >= 0),
    PRIMARY KEY (player, currency)
) WITHOUT ROWID;

-- Every grant ever made: the answer to "where did this come from".
CREATE TABLE rewards (
    id TEXT PRIMARY KEY,
    player TEXT NOT NULL REFERENCES accounts,
    match TEXT,
    source TEXT NOT NULL,
    kind TEXT NOT NULL,
    asset TEXT,
    quantity INTEGER NOT NULL,
    time INTEGER NOT NULL
) WITHOUT ROWID;
CREATE INDEX rewards_of_match ON rewards (player, match);

CREATE TABLE claims (
    player TEXT NOT NULL REFERENCES accounts,
    claim TEXT NOT NULL,
    time INTEGER NOT NULL,
    PRIMARY KEY (player, claim)
) WITHOUT ROWID;

CREATE TABLE answers (
    player TEXT NOT NULL,
    request TEXT NOT NULL,
    function TEXT NOT NULL,
    body TEXT NOT NULL,
    time INTEGER NOT NULL,
    PRIMARY KEY (player, request)
) WITHOUT ROWID;
CREATE INDEX answers_by_time ON answers (time);

CREATE TABLE variables (
    player TEXT PRIMARY KEY REFERENCES accounts,
    content TEXT NOT NULL
) WITHOUT ROWID;

CREATE TABLE statistics (
    player TEXT NOT NULL REFERENCES accounts,
    statistic TEXT NOT NULL,
    day INTEGER NOT NULL,
    sum REAL NOT NULL,
    count INTEGER NOT NULL,
    PRIMARY KEY (player, statistic, day)
) WITHOUT ROWID;

CREATE TABLE quest_lines (
    context TEXT PRIMARY KEY,
    player TEXT NOT NULL REFERENCES accounts,
    content TEXT NOT NULL,
    state TEXT NOT NULL,
    UNIQUE (player, content)
) WITHOUT ROWID;

CREATE TABLE events (
    context TEXT PRIMARY KEY,
    player TEXT NOT NULL REFERENCES accounts,
    content TEXT NOT NULL,
    window_start INTEGER NOT NULL,
    disappears INTEGER NOT NULL,
    score INTEGER NOT NULL,
    scored INTEGER NOT NULL,
    state TEXT NOT NULL,
    UNIQUE (player, content, window_start)
) WITHOUT ROWID;
CREATE INDEX event_scores ON events (content, window_start, score DESC, scored);

CREATE TABLE steps (
    player TEXT NOT NULL REFERENCES accounts,
    day INTEGER NOT NULL,
    total INTEGER NOT NULL,
    last_time INTEGER NOT NULL,
    PRIMARY KEY (player, day)
) WITHOUT ROWID;

CREATE TABLE maps (
    instance TEXT PRIMARY KEY,
    player TEXT NOT NULL REFERENCES accounts,
    content TEXT NOT NULL,
    entered INTEGER NOT NULL,
    finished INTEGER NOT NULL,
    state TEXT NOT NULL
) WITHOUT ROWID;
CREATE INDEX maps_of_player ON maps (player, entered);

CREATE TABLE mission_slots (
    slot TEXT PRIMARY KEY,
    area TEXT NOT NULL,
    previous_area TEXT,
    starts INTEGER NOT NULL,
    ends INTEGER NOT NULL
) WITHOUT ROWID;

-- One row a pair; the player with the smaller id stands first.
CREATE TABLE relationships (
    first TEXT NOT NULL REFERENCES accounts,
    second TEXT NOT NULL REFERENCES accounts,
    kind INTEGER NOT NULL,
    asked_by TEXT,
    first_blocks INTEGER NOT NULL DEFAULT 0,
    second_blocks INTEGER NOT NULL DEFAULT 0,
    PRIMARY KEY (first, second)
) WITHOUT ROWID;
CREATE INDEX relationships_of_second ON relationships (second);

CREATE TABLE purchases (
    player TEXT NOT NULL REFERENCES accounts,
    item TEXT NOT NULL,
    stock_version INTEGER NOT NULL,
    count INTEGER NOT NULL,
    PRIMARY KEY (player, item, stock_version)
) WITHOUT ROWID;

CREATE TABLE ad_views (
    player TEXT NOT NULL REFERENCES accounts,
    placement TEXT NOT NULL,
    day INTEGER NOT NULL,
    started INTEGER,
    rewarded INTEGER NOT NULL DEFAULT 0,
    PRIMARY KEY (player, placement, day)
) WITHOUT ROWID;

CREATE TABLE push_devices (
    token TEXT PRIMARY KEY,
    player TEXT NOT NULL REFERENCES accounts
) WITHOUT ROWID;
CREATE INDEX push_devices_of_player ON push_devices (player);
