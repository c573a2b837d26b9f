-- What a match has brought each of its players by the last settlement.
CREATE TABLE match_players (
    match TEXT NOT NULL,
    player TEXT NOT NULL REFERENCES accounts,
    summary TEXT NOT NULL,
    completed INTEGER NOT NULL,
    time INTEGER NOT NULL,
    PRIMARY KEY (match, player)
) WITHOUT ROWID;
