using System.Globalization;
using Trailvex.Client.Player;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

// The developer controls for a custom player id.
public partial class BootstrapperPVC
{
    private int historyIndex;

    public void HistoryUp() => ShowHistory(1);
    public void HistoryDown() => ShowHistory(-1);
    public void Random() => PlayerNameInputFieldChanged(PlayerController.Instance.GenerateRandomUsername());
    public void PlayerNameInputFieldChanged(string playerName) => View!.DevCustomID.Text = playerName;

    /// <summary>Adds one to the number at the end of the id.</summary>
    public void Increment()
    {
        var id = View!.DevCustomID.Text;
        if (ContainsTrailingNumber(id, out var number, out var length))
            View.DevCustomID.Text = string.Create(CultureInfo.InvariantCulture, $"{id[..^length]}{number + 1L}");
        else
            log.Warn($"{id} doesn't contain any trialing numbers, thus we cannot incriment it for you.");
    }

    /// <summary>Parses the digits at the end of a string. False when there are none or they overflow an int.</summary>
    public static bool ContainsTrailingNumber(string? value, out int number, out int trailingNumberCharCount)
    {
        var text = value ?? "";
        var digits = text[text.AsSpan().TrimEnd("0123456789").Length..];
        var isNumber = int.TryParse(digits, NumberStyles.None, CultureInfo.InvariantCulture, out number);
        trailingNumberCharCount = isNumber ? digits.Length : 0;
        return isNumber;
    }

    /// <summary>The tools start hidden. They appear after a failed login to the development backend.</summary>
    private void SetupDevLoginTools() => View!.DevTools.SetActive(false);

    private void ShowHistory(int step)
    {
        historyIndex += step;
        View!.DevCustomID.Text = OskelPlayerPrefs.DevEnteredIDs![historyIndex];
        SetHistoryInteractivity();
    }

    private void SetHistoryInteractivity()
    {
        var count = OskelPlayerPrefs.DevEnteredIDs?.Count ?? 0;
        View!.HistoryUp.Interactable = count > 1 && historyIndex < count - 1;
        View.HistoryDown.Interactable = count > 1 && historyIndex > 0;
    }

    private async FrameTask SelectViewDevCustomIdInputAsync()
    {
        await FrameTask.Delay(TimeSpan.FromSeconds(0.25), token: DestroyToken);
        View!.DevCustomID.Focus();
    }
}
