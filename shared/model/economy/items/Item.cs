/*
 * Tells where an item can be used, how often, and under which conditions and triggers, with
 * separate settings for barricade and stronghold nodes. Check collects the content problems: those
 * of the base class first, then unsupported contexts, then a usage count below the minimum.
 * ToAdminCatalogItem carries the usage count over to the catalog. The context check takes the
 * flags as an argument, so it can also test a choice that is not yet stored in ItemUsability.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Economy;

/// <summary>An item that a player keeps, and may use on an obstacle of the map.</summary>
public class Item : BaseItem
{
    /// <summary>
    /// Both failure messages start with this text, so content without its own message still shows
    /// something.
    /// </summary>
    public const string DefaultItemCannotBeUsedMessage = "Item cannot be used right now.";

    /// <summary>
    /// The mask that validation tests against; a context missing here makes Check report each item
    /// that selects it.
    /// </summary>
    private const ContextTypeFlags supportedContexts =
        ContextTypeFlags.SingleplayerMapBarricadeContext | ContextTypeFlags.SingleplayerMapStrongholdContext;

    /// <summary>Uses of one instance; 0 for an item that isn't used up.</summary>
    public uint ConsumableUsageCount;

    /// <summary>Where the item can be used.</summary>
    [JsonIgnore] public ContextTypeFlags ItemUsability;

    public bool UsingItemConsumesOrDestroysIt;

    /// <summary>The message shown when the condition fails.</summary>
    public string SingleplayerMapBarricadeNodeUseItemConditionFailedMessage = DefaultItemCannotBeUsedMessage;

    [BarricadeMapNodeContext] public ICondition? SingleplayerMapBarricadeNodeUseItemCondition;
    [BarricadeMapNodeContext, JsonIgnore] public List<ITrigger> SingleplayerMapBarricadeNodeUseItemTriggers = [];

    /// <inheritdoc cref="SingleplayerMapBarricadeNodeUseItemConditionFailedMessage"/>
    public string SingleplayerMapStrongholdNodeUseItemConditionFailedMessage = DefaultItemCannotBeUsedMessage;

    [StrongholdMapNodeContext] public ICondition? SingleplayerMapStrongholdNodeUseItemCondition;
    [StrongholdMapNodeContext, JsonIgnore] public List<ITrigger> SingleplayerMapStrongholdNodeUseItemTriggers = [];

    /// <summary>
    /// Writes the flags to JSON under the name of the ignored field. It has no setter, so reading
    /// JSON leaves ItemUsability as it was.
    /// </summary>
    [JsonProperty("ItemUsability")] public ContextTypeFlags JsonSerializedItemUsability => ItemUsability;
    [JsonIgnore] public override bool Consumable => ConsumableUsageCount != 0;

    /// <summary>The smallest usage count that the content may give.</summary>
    [JsonIgnore] public uint MinUsageCount => Stackable ? 1u : 0u;

    [JsonIgnore]
    public ITrigger<IMapBarricadeNodeContext>? SingleplayerMapBarricadeNodeUseItemTrigger =>
        GenericMultiTrigger.GetSingleTrigger<IMapBarricadeNodeContext>(SingleplayerMapBarricadeNodeUseItemTriggers);

    [JsonIgnore]
    public ITrigger<IMapStrongholdNodeContext>? SingleplayerMapStrongholdNodeUseItemTrigger =>
        GenericMultiTrigger.GetSingleTrigger<IMapStrongholdNodeContext>(SingleplayerMapStrongholdNodeUseItemTriggers);

    public override IEnumerable<string> Check()
    {
        // The validation call needs both variables by reference; only the text is passed on.
        string? problem = null;
        var kind = MessageKind.None;
        foreach (var inherited in base.Check())
            yield return inherited;
        if (!ValidateContextFlagsAreAllSupported(ItemUsability, ref problem, ref kind))
            yield return problem!;
        // With a count of 0, a stackable item fails (0 < 1) and any other passes, as its minimum
        // is 0.
        if (ConsumableUsageCount < MinUsageCount)
            yield return $"A stackable item needs a {nameof(ConsumableUsageCount)} of at least {MinUsageCount}.";
    }

    public override CatalogItem ToAdminCatalogItem()
    {
        var item = base.ToAdminCatalogItem();
        // A count of 0 leaves the Consumable part as the base class made it.
        if (Consumable)
            item.Consumable = new() { UsageCount = ConsumableUsageCount };
        return item;
    }

    /// <summary>Items can be used on barricades and strongholds; the message names every other flag that is set.</summary>
    public bool ValidateContextFlagsAreAllSupported(ContextTypeFlags flags, ref string? errorMessage, ref MessageKind errorType)
    {
        // Clears the supported bits: barricade plus some other context X leaves X, while no flags
        // at all leave None and pass. On success both ref arguments keep their old values.
        var unsupported = flags & ~supportedContexts;
        if (unsupported == ContextTypeFlags.None)
            return true;

        // A combined flag is named only if all of its bits are unsupported; None is left out
        // because it would match any value.
        var named = Enum.GetValues<ContextTypeFlags>().Where(flag => flag != ContextTypeFlags.None && (unsupported & flag) == flag);
        errorMessage = "Unsupported flags have been selected:\n" + string.Concat(named.Select(flag => $"\u2022 {flag}\n"));
        errorType = MessageKind.Error;
        return false;
    }
}
