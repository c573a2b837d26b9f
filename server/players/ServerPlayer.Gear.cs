/*
 * Reads and changes the gear and role that the player has equipped. The account stores just an
 * item instance id and a role id, and EquippedGear looks the instance up in the inventory on each
 * read. Both public ways to equip end in the private Equip, which checks everything before it
 * stores anything.
 */
namespace Trailvex.Server;

public sealed partial class ServerPlayer
{
    /// <summary>Null while the player wears no gear of their own.</summary>
    public InventoryItemInstance? EquippedGear => Account.GearInstanceId is { } id ? Inventory.GetItemInstance(id) : null;

    public FrameTask<GetPlayerRoleAndLoadoutResponse> GetRoleAndGear()
    {
        var instance = EquippedGear;
        // The pattern also fails on null, so a player without equipped gear and an instance that
        // isn't gear both get the Nothing response.
        return FrameTask<GetPlayerRoleAndLoadoutResponse>.FromResult(instance?.Item is not Gear gear ? GetPlayerRoleAndLoadoutResponse.Nothing : new()
        {
            RoleId = Account.RoleId,
            GearId = gear.Id,
            GearItemInstanceId = instance.InstanceId,
            NftDetails = instance.GetGearNftDetails(),
            GearLevel = instance.GetGearLevelOrOne(),
            GearExp = instance.GetGearExpOrZero(Inventory),
        });
    }

    public FrameTask SetRoleAndGear(Role role, InventoryItemInstance gearInstance)
    {
        Equip(gearInstance, role.Id);
        return default;
    }

    /// <summary>Equips gear that the player owns; without an instance id, the first instance of that gear.</summary>
    public FrameTask Equip(SetPlayerRoleAndLoadoutRequest request)
    {
        // An instance id takes precedence over the gear id. If the lookup finds nothing, the null
        // is refused in Equip.
        var instance = request.GearItemInstanceId is { } id
            ? Inventory.GetItemInstance(id)
            : Inventory.GetItemInstances<Gear>().Find(owned => owned.ItemId == request.GearId);
        Equip(instance, request.RoleId);
        return default;
    }

    /// <summary>A worn collectible counts the enemies defeated with it in its first skill value. Other gear counts nothing.</summary>
    internal async FrameTask CountEnemiesOnCollectible(int defeated)
    {
        if (EquippedGear is not { } worn || worn.GetGearNftDetails() is not { } details)
            return;
        // The new total replaces the stored text: 40 with 3 more defeated is written as 43.
        var total = details.Skill1Effect + (ulong)defeated;
        await Inventory.UpdateItemInstanceData(worn.InstanceId!, new() { [InventoryItemInstance.Skill1EffectKey] = total.ToString() });
    }

    private void Equip(InventoryItemInstance? instance, string? roleId)
    {
        if (instance?.Item is not Gear gear)
            throw new Refusal(PlayFabErrorCode.ItemNotOwned, "The player does not own this gear.");
        // Gear without a role passes only when no role is given either. Both checks come before
        // the assignment, so a refusal leaves the account as it was.
        if (gear.Role?.Id != roleId)
            throw new Refusal(PlayFabErrorCode.InvalidParams, "This gear is for another role.");
        (Account.GearInstanceId, Account.RoleId) = (instance.InstanceId, roleId);
    }
}
