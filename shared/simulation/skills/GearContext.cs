using System.Diagnostics.CodeAnalysis;
using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>A piece of gear that a character carries in a battle.</summary>
public class GearContext : IDirty
{
    private ContentLink<Gear> internalGear;
    private List<SkillContext> gearSkills = [];
    private bool dirtyFlag;

    [JsonIgnore]
    public Gear? TheGear
    {
        get => internalGear.Content;
        set => internalGear.Content = value;
    }

    public string? GearId
    {
        get => internalGear.Id;
        set => internalGear.Id = value;
    }

    [JsonIgnore] public ICharacterContext? Owner { get; set; }

    /// <summary>The player's own instance of this gear; null for gear that content hands out.</summary>
    [JsonIgnore] public InventoryItemInstance? InventoryItemInstance { get; set; }

    public int Level { get; set; }

    [SuppressMessage("Usage", "CA2208", Justification = "The text names the property; the parameter name would only say value.")]
    public List<SkillContext> Skills
    {
        get => gearSkills;
        set
        {
            gearSkills = value ?? throw new ArgumentNullException("GearContext.Skills value");
            foreach (var skill in gearSkills)
                skill.SkillGearContext = this;
        }
    }

    [JsonIgnore]
    public bool Dirty
    {
        get => dirtyFlag || gearSkills.Exists(skill => skill.Dirty);
        set => dirtyFlag = value;
    }

    /// <summary>How many of this gear the owner has; 0 for a bot and while the inventory is still loading.</summary>
    [JsonIgnore]
    public int Exp
    {
        get
        {
            if (TheGear is not { } own || Owner is not IPlayerContext { EternalPlayerContext: { } player })
                return 0;
            var inventory = player.GetInventory().AsTask();
            return inventory.IsCompletedSuccessfully ? inventory.Result.GetItemInstances(own).Sum(instance => instance.Quantity ?? 1) : 0;
        }
    }

    public void ResetDirty()
    {
        dirtyFlag = false;
        foreach (var skill in gearSkills)
            skill.ResetDirty();
    }

    internal void UpdateSkills(TimeSpan elapsedTime)
    {
        using (Tracelog.Current.StartNewContext("GearContext", [new("GearId", GearId)]))
            foreach (var skill in gearSkills)
                skill.UpdateSkill(elapsedTime);
    }
}
