namespace Trailvex.Engine;

public interface IPhone
{
    /// <summary>Random, made once for this installation. It is a credential: never log or show it.</summary>
    string Id { get; }

    string Model { get; }
    string Os { get; }
    string Clipboard { get; set; }
    int ApiLevel { get; }

    /// <summary>From 0 to 1.</summary>
    float BatteryLevel { get; }

    bool LocationEnabledByUser { get; }
    void Vibrate(Vibration kind);
}
