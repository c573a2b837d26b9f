/*
 * Loads a player's row from accounts, joined with logins, and writes changes back to both tables.
 * The constructor fills the properties and ends with Loaded; later edits go through Set, or
 * through a method that calls Changed itself. Write then stores the editable values, touching
 * logins only for players with an address. The stored password hash is not read here: only a newly
 * set one is held until it is written.
 */
namespace Trailvex.Server;

/// <summary>The player's identity, level and equipped gear.</summary>
public sealed class PlayerAccount : PlayerPart
{
    private readonly string player;
    /// <summary>
    /// Null unless a password was set on this object; Write then keeps the stored one.
    /// </summary>
    private string? newPassword;

    internal PlayerAccount(Sql sql, string titlePlayerId)
    {
        player = titlePlayerId;
        // The left join keeps players without a logins row: their addresses and contact status
        // come back null. The callback returns true, so isKnown is false only when the player has
        // no account row.
        var isKnown = sql.First(
            """
            SELECT account, name, tags, created, last_login, level, exp, gear_instance, role,
                   baseline_pace, fast_pace, slow_pace, runs_since_calibration, wallet_address, email, contact, contact_status
            FROM accounts LEFT JOIN logins USING (player) WHERE player = $1
            """,
            row =>
            {
                AccountId = row.GetString(0);
                DisplayName = row.Text(1);
                // Tags are stored in one column, separated by spaces: "a  b" gives two tags, and
                // an empty text gives none.
                Tags = row.GetString(2).Split(' ', StringSplitOptions.RemoveEmptyEntries);
                Created = row.Time(3);
                LastLogin = row.Time(4);
                Level = row.GetInt32(5);
                Exp = row.GetInt32(6);
                GearInstanceId = row.Text(7);
                RoleId = row.Text(8);
                BaselinePace = row.GetFloat(9);
                FastPace = row.GetFloat(10);
                SlowPace = row.GetFloat(11);
                RunsSinceCalibration = row.GetInt32(12);
                WalletAddress = row.Text(13);
                Email = row.Text(14);
                ContactEmail = row.Text(15);
                // A null status, as for a player without a login, becomes the enum's value 0.
                ContactStatus = (EmailVerificationStatus)(row.Number(16) ?? 0);
                return true;
            },
            player);
        if (!isKnown)
            throw new Refusal(PlayFabErrorCode.AccountNotFound, "Player not found.");
        // Has to follow the reading, because the property setters used there go through the same
        // Set as later edits.
        Loaded();
    }

    public string AccountId { get; private set; } = "";
    public IReadOnlyList<string> Tags { get; private set; } = [];
    public DateTimeOffset Created { get; private set; }
    public DateTimeOffset LastLogin { get; set => Set(ref field, value); }

    /// <summary>The address to log in with, if there is one.</summary>
    public string? Email { get; private set; }
    /// <summary>
    /// Set without tracking, like Email, so the methods that change either must see to Changed.
    /// </summary>
    public string? ContactEmail { get; private set; }
    public EmailVerificationStatus ContactStatus { get; set => Set(ref field, value); }

    /// <summary>
    /// The folded name is derived from this in Write, so a rename updates both columns.
    /// </summary>
    public string? DisplayName { get; set => Set(ref field, value); }
    public int Level { get; set => Set(ref field, value); }
    public int Exp { get; set => Set(ref field, value); }
    public string? GearInstanceId { get; set => Set(ref field, value); }
    public string? RoleId { get; set => Set(ref field, value); }
    public float BaselinePace { get; set => Set(ref field, value); }
    public float FastPace { get; set => Set(ref field, value); }
    public float SlowPace { get; set => Set(ref field, value); }
    public int RunsSinceCalibration { get; set => Set(ref field, value); }
    public string? WalletAddress { get; set => Set(ref field, value); }

    /// <summary>
    /// An empty contact address does not count, but a login address does whenever it is not null.
    /// Write uses this to decide whether the player gets a logins row.
    /// </summary>
    public bool IsRegistered => !string.IsNullOrEmpty(ContactEmail) || Email != null;

    /// <summary>True with a confirmed address, or with the operator's tag on a player without one.</summary>
    public bool IsVerified => ContactEmail != null
        ? ContactStatus == EmailVerificationStatus.Confirmed
        : Tags.Any(tag => tag.EndsWith(IEternalPlayerContext.OverrideVerifiedStatusTagName, StringComparison.Ordinal));

    /// <summary>
    /// Built anew on each access, so changing the returned object does not change the account.
    /// </summary>
    public PlayerProfileSettingsDetail Settings => new()
    {
        BaselinePaceKmh = BaselinePace,
        FastPaceKmh = FastPace,
        SlowPaceKmh = SlowPace,
        NumRunsSincePaceCalibration = RunsSinceCalibration,
    };

    /// <summary>A new address has to be confirmed anew.</summary>
    public void SetContact(string address)
    {
        // Leaving early keeps a confirmed address confirmed when it is set again.
        if (ContactEmail == address)
            return;
        ContactEmail = address;
        ContactStatus = EmailVerificationStatus.Unverified;
        // Needed because ContactEmail does not go through Set.
        Changed();
    }

    /// <summary>
    /// Takes a password that is already hashed. The login address also becomes the contact address,
    /// and has to be confirmed if it differs from the present one.
    /// </summary>
    public void SetLogin(string address, string passwordHash)
    {
        // Email is not tracked, but SetPassword reports the change even when SetContact finds its
        // address unchanged and returns early.
        Email = address;
        SetPassword(passwordHash);
        SetContact(address);
    }

    public void SetPassword(string passwordHash)
    {
        newPassword = passwordHash;
        Changed();
    }

    protected override void Write(Sql sql)
    {
        // The account id, tags and creation time are only read by this class, so they are not in
        // the update.
        sql.Execute(
            """
            UPDATE accounts SET name = $2, folded_name = $3, level = $4, exp = $5, gear_instance = $6, role = $7, baseline_pace = $8,
                   fast_pace = $9, slow_pace = $10, runs_since_calibration = $11, wallet_address = $12, last_login = $13
            WHERE player = $1
            """,
            player, DisplayName, DisplayNames.Fold(DisplayName), Level, Exp, GearInstanceId, RoleId, BaselinePace, FastPace, SlowPace,
            RunsSinceCalibration, WalletAddress, LastLogin);
        // Inserts the first login or updates the existing one. With newPassword null, coalesce
        // falls back to the stored hash, so changing only the contact address does not erase the
        // password.
        if (IsRegistered)
            sql.Execute(
                """
                INSERT INTO logins (player, email, password, contact, contact_status) VALUES ($1, $2, $3, $4, $5)
                ON CONFLICT (player) DO UPDATE SET
                    email = excluded.email, password = coalesce(excluded.password, password),
                    contact = excluded.contact, contact_status = excluded.contact_status
                """,
                player, Email, newPassword, ContactEmail, (int)ContactStatus);
    }
}
