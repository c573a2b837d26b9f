/*
 * Finds the current gear from one of two sources: the equipment of the context's character or,
 * when there is no character, the instance recorded in the player's role-and-gear data and looked
 * up in the inventory. The player lookup is asynchronous; ProvideAsync awaits it, whereas Provide
 * takes the result only if it is already there. Missing gear comes out as NullValue.
 */
namespace OskelShared.Package.Rules;

/// <summary>The gear that the character wears, or that the player has equipped.</summary>
[VantleDropdownPath("This Character", "Current Gear")]
public sealed class ThisCharactersGear : ComputedValue,
    IProvidedIn<SkillContext, GearValue>,
    IProvidedIn<ICharacterContext, GearValue>,
    IProvidedIn<IEternalPlayerContext, GearValue>,
    IProvidedIn<IEternalGameEventContext, GearValue>,
    IProvidedIn<IEternalGameEventTaskContext, GearValue>,
    IProvidedIn<IMapBarricadeNodeContext, GearValue>,
    IProvidedIn<IMapStrongholdNodeContext, GearValue>
{
    public static ThisCharactersGear Instance { get; } = new();

    public override string DescribeValue => "CurrentGear(This Character)";

    /// <summary>The equipped gear; an instance that is no gear gives its item.</summary>
    public static async FrameTask<IValue> GetCurrentlyEquippedGearValueAsync(IEternalPlayerContext player)
    {
        if ((await player.GetRoleAndGear()).GearItemInstanceId is not { } instanceId)
            return NullValue.Instance;

        // The null arm must come before the var arm, which also matches null and would then fail
        // on instance.Item.
        return (await player.GetInventory()).GetItemInstance(instanceId) switch
        {
            null => NullValue.Instance,
            { Item: Gear gear } => new GearValue(gear),
            var instance => new ItemValue(instance.Item),
        };
    }

    /// <summary>The equipped gear, synchronously; <see cref="NullValue"/> while the lookup is pending.</summary>
    public static IValue TryGetCurrentlyEquippedGearValue(IEternalPlayerContext player) =>
        GetCurrentlyEquippedGearValueAsync(player).TryTake(out var gear) ? gear : NullValue.Instance;

    protected internal override IValue Provide<C>(C context)
    {
        // A character settles the matter: one that wears nothing gives NullValue, and the player's
        // equipped gear is not consulted.
        if (ContextOwners.CharacterOf(context) is { } character)
            return character.Equipment.FirstOrDefault()?.TheGear is { } gear ? new GearValue(gear) : NullValue.Instance;

        return ContextOwners.PlayerOf(context) is { } player ? TryGetCurrentlyEquippedGearValue(player) : NullValue.Instance;
    }

    /// <summary>
    /// Only the player lookup needs awaiting, so the other cases go through Provide.
    /// </summary>
    protected internal override async ValueTask<IValue?> ProvideAsync<C>(C context) =>
        ContextOwners.CharacterOf(context) == null && ContextOwners.PlayerOf(context) is { } player
            ? await GetCurrentlyEquippedGearValueAsync(player)
            : Provide(context);
}
