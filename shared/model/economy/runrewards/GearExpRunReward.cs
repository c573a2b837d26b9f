/*
 * Records experience earned for a piece of gear. GearId and Gear are two views of one content
 * link, so setting either changes both, and JSON carries only the id.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Economy;

/// <summary>Sparks of a piece of gear.</summary>
public class GearExpRunReward : RunReward
{
    private ContentLink<Gear> gear;

    public override string? TypeName => "Gear";

    public string? GearId
    {
        get => gear.Id;
        set => gear.Id = value;
    }

    public int GearLevel { get; set; }
    public int GearExp { get; set; }

    [JsonIgnore]
    public Gear? Gear
    {
        get => gear.Content;
        internal set => gear.Content = value;
    }
}
