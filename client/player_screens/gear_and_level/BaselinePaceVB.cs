using Trailvex.Client.Datastore;
using Trailvex.Client.Player;
using Trailvex.Client.Run;
using Trailvex.Client.UI;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Shows the player's baseline pace in a label: minutes per mile, or steps per minute in indoor mode.</summary>
public class BaselinePaceVB : Component
{
    private const float LowestSpeed = 0.01f;

    private static readonly ILog log = LogManager.GetLogger(nameof(BaselinePaceVB));

    internal string prependText = "Current Slow pace ";
    internal string prependTextStepsMode = "Current step speed ";
    internal string suffixText = "Min/Mile";
    internal string stepsModeSuffixText = "Steps/Min ";

    /// <summary>When null, the label on this object is used.</summary>
    internal Label? label;

    /// <summary>Optional: repeats the pace in the player's preferred unit.</summary>
    internal Label? ownUnitLabel;

    /// <summary>In km/h, for a player without a pace.</summary>
    internal FloatVariable defaultPace = null!;

    public void PlayerBaselinePaceHandler(PaceValue speed)
    {
        label ??= GetComponent<Label>()!;
        ownUnitLabel?.Text = "";
        if (PlayerCustomDataController.Instance.EnableIndoorMode)
        {
            label.Text = $"{prependTextStepsMode}{ActiveRunController.Instance.GetStepsPerMinute(speed)} {stepsModeSuffixText}";
            return;
        }

        if (speed.KilometersPerHour <= LowestSpeed)
        {
            speed = new PaceValue(defaultPace.StaticValue);
            log.Warn($"{nameof(BaselinePaceVB)}.{nameof(PlayerBaselinePaceHandler)}: value is 0km/h, using default of {speed}");
        }
        else
        {
            log.Info($"{nameof(BaselinePaceVB)}.{nameof(PlayerBaselinePaceHandler)}: {speed}");
        }
        label.Text = $@"{prependText}{speed.TimePerMile:mm\:ss} {suffixText}";
        if (OwnPaceUnit.Convert(speed) is { Length: > 0 } converted)
            ownUnitLabel?.Text = $"= {converted}";
    }

    protected override void OnEnable() => DataStore.AddListener<PaceValue>(DataPaths.PlayerBaselinePace, PlayerBaselinePaceHandler, true);
    protected override void OnDisable() => DataStore.RemoveListener<PaceValue>(DataPaths.PlayerBaselinePace, PlayerBaselinePaceHandler);
}
