/*
 * Joins a role type to its play style, default gear and display assets; the icons, colour, sound
 * state and sort priority stay out of JSON.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Economy.Equipment;

/// <summary>A runner's role in the team: attacker, defender or healer.</summary>
public class Role : GameData
{
    public PlayerRole RoleType;
    public string PlayStyle = "";
    public Gear? DefaultGear;
    [JsonIgnore] public Sprite? Icon;
    [JsonIgnore] public Sprite? ColoredIcon;
    [JsonIgnore] public Color Color;
    [JsonIgnore, RequireState] public SoundState? RoleState;
    [JsonIgnore] public int SortPriority;

    /// <summary>
    /// Null without a default gear.
    /// </summary>
    public string? DefaultGearId => DefaultGear?.Id;
}
