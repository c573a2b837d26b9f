/*
 * Converts between the string dictionary of an item instance and typed NFT fields. Reading is
 * lenient: a missing or unreadable flag becomes false and a number becomes 0, while a missing text
 * stays null. Writing puts out the flag and all numbers, but a text only if there is one. Both
 * directions must use the same keys, some of which are held here and the others in
 * InventoryItemInstance, so a new field has to be added to both.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Economy;

/// <summary>The NFT properties of a piece of gear, as stored in its instance data.</summary>
public class GearNftDetails
{
    /// <summary>
    /// These names are keys in stored data; after a change, values stored under the old name are no
    /// longer found.
    /// </summary>
    private const string ExportedKey = "Exported";
    private const string TitleKey = "Title";
    private const string ImageUrlKey = "ImageUrl";

    /// <summary>Whether it has left the custodial wallet.</summary>
    public bool Exported;

    public string? Title;
    public string? ImageUrl;
    public ulong Audio;
    public ulong Visual;
    public string? Type;
    public ulong Skill1Effect;
    public ulong Skill1Interval;
    public ulong Skill1MaxDuration;
    public ulong Skill1Cooldown;
    public ulong Skill2Effect;
    public ulong Skill2Interval;
    public ulong Skill2MaxDuration;
    public ulong Skill2Cooldown;

    /// <summary>
    /// With two public constructors, the attribute makes Json.NET use this one and then fill the
    /// fields.
    /// </summary>
    [JsonConstructor]
    public GearNftDetails() { }

    /// <summary>
    /// Picks out the known keys only. Others, such as the level or the rarity, are dropped and
    /// don't come back from ToDictionary, so its result can't stand in for an instance's whole
    /// data.
    /// </summary>
    public GearNftDetails(IReadOnlyDictionary<string, string> dictionary)
    {
        ArgumentNullException.ThrowIfNull(dictionary);
        // TryParse fails on null, so a missing key gives false just as unreadable text does.
        Exported = bool.TryParse(dictionary.GetValueOrDefault(ExportedKey), out var exported) && exported;
        Title = dictionary.GetValueOrDefault(TitleKey);
        ImageUrl = dictionary.GetValueOrDefault(ImageUrlKey);
        Type = dictionary.GetValueOrDefault(InventoryItemInstance.TypeKey);
        Audio = Number(InventoryItemInstance.AudioKey);
        Visual = Number(InventoryItemInstance.VisualKey);
        Skill1Effect = Number(InventoryItemInstance.Skill1EffectKey);
        Skill1Interval = Number(InventoryItemInstance.Skill1IntervalKey);
        Skill1MaxDuration = Number(InventoryItemInstance.Skill1MaxDurationKey);
        Skill1Cooldown = Number(InventoryItemInstance.Skill1CooldownKey);
        Skill2Effect = Number(InventoryItemInstance.Skill2EffectKey);
        Skill2Interval = Number(InventoryItemInstance.Skill2IntervalKey);
        Skill2MaxDuration = Number(InventoryItemInstance.Skill2MaxDurationKey);
        Skill2Cooldown = Number(InventoryItemInstance.Skill2CooldownKey);

        // Example: "12" gives 12, while "-3", "1.5" and a missing key give 0.
        ulong Number(string key) => ulong.TryParse(dictionary.GetValueOrDefault(key), out var number) ? number : 0;
    }

    public static GearNftDetails FromDictionary(IReadOnlyDictionary<string, string> dictionary) => new(dictionary);

    /// <summary>Null strings are omitted.</summary>
    public Dictionary<string, string> ToDictionary()
    {
        // Numbers are written even when they are 0, so a key that was missing on reading comes out
        // as "0" here.
        var dictionary = new Dictionary<string, string>
        {
            [ExportedKey] = Exported.ToString(),
            [InventoryItemInstance.AudioKey] = Audio.ToString(),
            [InventoryItemInstance.VisualKey] = Visual.ToString(),
            [InventoryItemInstance.Skill1EffectKey] = Skill1Effect.ToString(),
            [InventoryItemInstance.Skill1IntervalKey] = Skill1Interval.ToString(),
            [InventoryItemInstance.Skill1MaxDurationKey] = Skill1MaxDuration.ToString(),
            [InventoryItemInstance.Skill1CooldownKey] = Skill1Cooldown.ToString(),
            [InventoryItemInstance.Skill2EffectKey] = Skill2Effect.ToString(),
            [InventoryItemInstance.Skill2IntervalKey] = Skill2Interval.ToString(),
            [InventoryItemInstance.Skill2MaxDurationKey] = Skill2MaxDuration.ToString(),
            [InventoryItemInstance.Skill2CooldownKey] = Skill2Cooldown.ToString(),
        };
        AddText(TitleKey, Title);
        AddText(ImageUrlKey, ImageUrl);
        AddText(InventoryItemInstance.TypeKey, Type);
        return dictionary;

        // Leaving the key out lets the reading constructor give null again, where an empty text
        // would come back as empty.
        void AddText(string key, string? text)
        {
            if (text != null)
                dictionary.Add(key, text);
        }
    }
}
