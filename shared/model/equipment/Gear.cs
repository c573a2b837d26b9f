using System.Globalization;
using System.Numerics;
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Economy.Equipment;

/// <summary>Equipment of one role, with the skills that fire during a run.</summary>
public partial class Gear : BaseItem, IAuthoredCallbacks
{
    public const string NpcGearTag = "NpcGear";

    public Role? Role;
    [JsonIgnore] public string NarrativeDescription = "";
    [JsonIgnore] public GearStat[] Stats = [];
    [JsonIgnore] public SoundSwitch? NameSwitch;
    [JsonIgnore] public SoundEvent? UpgradedSFX;
    [JsonIgnore] public SoundEvent? UpgradeReadySFX;
    [JsonIgnore] public SoundEvent? UnlockSFX;
    [JsonIgnore] public SoundEvent? EquippedSFX;
    [JsonIgnore] public List<Bank> GearSoundBanks = [];
    [JsonIgnore] public SpriteAssetReference? SolidSpriteReference;

    /// <summary>Granted to the player's custodial wallet instead of the inventory.</summary>
    public bool IsNft;

    /// <summary>The token can't leave the custodial wallet.</summary>
    public bool ProhibitExportingNft;
    public DateTimeConfig EarliestAllowedDateToExportNft = new();

    /// <summary>Every player has it.</summary>
    public bool IsDefault;

    /// <summary>New players start with it equipped.</summary>
    public bool IsInitialGearForNewPlayers;
    public bool DevOnly;

    /// <summary>The item that gives this gear experience.</summary>
    public BaseItem? SparksItem;

    /// <summary>One skill for each pace.</summary>
    [field: Authored]
    public List<Skill> Skills
    {
        get;
        set => field = value ?? throw new ArgumentNullException(nameof(Skills), $"The gear {Name} needs skills.");
    } = [];

    /// <summary>Row k, counted from 0, is level k + 1.</summary>
    public List<GearLevel> GearLevels = [];

    public Gear() => VirtualCurrencyPrice = 1;

    [JsonIgnore] public bool IsForNPC => Tags?.Contains(NpcGearTag) ?? false;
    [JsonIgnore] public override bool HasImageSprite => !IsForNPC;

    /// <summary>The id as one number: a token's id on a ledger.</summary>
    [JsonIgnore]
    public string IdAsU128Str =>
        new BigInteger(Guid.Parse(Id).ToByteArray(bigEndian: true), isUnsigned: true, isBigEndian: true).ToString(CultureInfo.InvariantCulture);

    /// <summary>The table row for a level, clamped to the table.</summary>
    public GearLevel GetGearFromLevel(int level) => GearLevels.Count > 0
        ? GearLevels[Math.Clamp(level, 1, GearLevels.Count) - 1]
        : throw new ArgumentException($"The gear {Name} has no levels.", nameof(level));

    /// <summary>The first level that this experience has not reached; one above the table when it has reached them all.</summary>
    public int GetLevelFromXP(int xp)
    {
        var next = GearLevels.FindIndex(row => row.ExperiencePoints > xp);
        return (next < 0 ? GearLevels.Count : next) + 1;
    }

    void IAuthoredCallbacks.BeforeSave() { }
    void IAuthoredCallbacks.AfterLoad() => FormatGearLevels();

    public override CatalogItem ToAdminCatalogItem()
    {
        Class = typeof(Gear).FullName;
        return base.ToAdminCatalogItem();
    }

    public override FrameTask ReleaseCached() => FrameTask.WhenAll(
    [
        .. Stats.Select(stat => stat.IconReference).Append(SolidSpriteReference)
            .OfType<SpriteAssetReference>().Select(reference => reference.ReleaseCached()),
        base.ReleaseCached(),
    ]);
}
