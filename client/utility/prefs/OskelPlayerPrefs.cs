using System.Globalization;
using System.Runtime.CompilerServices;

namespace Trailvex.Client.Utility;

/// <summary>Typed access to the device preferences, one property for each key.</summary>
public static class OskelPlayerPrefs
{
    private const char seperator = '|';

    /// <summary>The player of the last login.</summary>
    public static string LastPlayerTitleID { get => GetText(); set => Set(value); }

    public static bool HasEverLoggedIn { get => GetFlag(); set => SetFlag(value); }

    /// <summary>The player has agreed to the content's download.</summary>
    public static bool AddressablesConfirmation { get => GetFlag(); set => SetFlag(value); }

    public static bool PushNotificationConfirmation { get => GetFlag(); set => SetFlag(value); }
    public static bool SpatialNotificationConfirmation { get => GetFlag(); set => SetFlag(value); }
    public static bool LocationConfirmation { get => GetFlag(); set => SetFlag(value); }

    /// <summary>Whether the screens of a run vibrate. The audio settings keep an entry of their own, with another default.</summary>
    public static bool VibrationEnabled { get => GetFlag(); set => SetFlag(value); }

    public static bool HitYesRatingsBefore { get => GetFlag(); set => SetFlag(value); }
    public static bool SawBarrierRatingPrompt { get => GetFlag(); set => SetFlag(value); }

    /// <summary>Each player of the device has one.</summary>
    public static string LinkedWalletAddress { get => GetText(KeyOfPlayer()); set => Set(value, KeyOfPlayer()); }

    /// <summary>The id of the gear that a practice run replaces for its time; empty when there is none. Each player of the device has one.</summary>
    public static string LastEquippedGear { get => GetText(KeyOfPlayer()); set => Set(value, KeyOfPlayer()); }

    /// <summary>The finished runs until the game may ask for a rating; may go below 0.</summary>
    public static int NextMissionRatingsPrompt { get => GetNumber(); set => Set(value); }

    public static int RunsFinishedLocal { get => GetNumber(); set => Set(value); }
    public static bool DevInputtingCustomID { get => GetFlag(); set => SetFlag(value); }

    /// <summary>Null when nothing was ever entered.</summary>
    public static List<string>? DevEnteredIDs { get => GetList(nameof(DevEnteredIDs)); set => SetList(nameof(DevEnteredIDs), value!); }

    /// <summary>When the player is asked again to register an e-mail address.</summary>
    public static DateTimeOffset? NextEmailAndPasswordRepromptTime
    {
        get
        {
            var text = GetText();
            return DateTimeOffset.TryParse(text, CultureInfo.InvariantCulture, out var time)
                || DateTimeOffset.TryParse(text, CultureInfo.CurrentCulture, out time) ? time : null;
        }
        set
        {
            if (value is { } time)
                Set(time.ToString(CultureInfo.InvariantCulture));
            else
                Device.Prefs.Delete(nameof(NextEmailAndPasswordRepromptTime));
        }
    }

    internal static List<string>? GetList(string key) => Device.Prefs.HasKey(key) ? [.. Device.Prefs.GetString(key, "")!.Split(seperator)] : null;

    internal static void SetList(string key, List<string> list) => Device.Prefs.Set(key, string.Join(seperator, list));

    private static string KeyOfPlayer([CallerMemberName] string key = "") => $"{key}.{LastPlayerTitleID}";
    private static string GetText([CallerMemberName] string key = "") => Device.Prefs.GetString(key, "")!;
    private static int GetNumber([CallerMemberName] string key = "") => Device.Prefs.GetInt(key);
    private static bool GetFlag([CallerMemberName] string key = "") => Device.Prefs.GetInt(key) == 1;
    private static void SetFlag(bool value, [CallerMemberName] string key = "") => Device.Prefs.Set(key, value ? 1 : 0);
    private static void Set<T>(T value, [CallerMemberName] string key = "") => Device.Prefs.Set(key, value);
}
