/*
 * Raises a piece of gear by one level in exchange for sparks and currency. Run checks ownership,
 * type and level, then TakeSparks and Pay charge the costs of the next level through the player's
 * inventory. Only after both have succeeded is the new level written to the instance's data, and
 * the player's OnGearUpgraded is called before the answer is built.
 */
namespace Trailvex.Server;

internal sealed class UpgradeGear() : PlayerFunction<UpgradeGearRequest, UpgradeGearResponse>(EquipmentFunctions.UpgradeGear)
{
    public override async FrameTask<UpgradeGearResponse> Run(Call call, UpgradeGearRequest request)
    {
        var inventory = call.Player.Inventory;
        var instance = inventory.GetItemInstance(request.GearItemInstanceId!)
            ?? throw new Refusal(PlayFabErrorCode.ItemNotOwned, "The player does not own this gear.");
        if (instance.Item is not Gear gear)
            throw new Refusal(PlayFabErrorCode.InvalidItemId, "This item is no gear.");
        var level = instance.GetGearLevelOrOne();
        // Also keeps the index below within the list.
        if (level >= gear.GearLevels.Count)
            throw new Refusal(PlayFabErrorCode.LimitNotAnUpgradeOption, "The gear is at its highest level.");

        // Levels count from 1 and the list from 0, so the current level is the index of the next
        // one: gear at level 3 reads entry 3, which holds the costs of level 4.
        var next = gear.GearLevels[level];
        var sparks = await TakeSparks(inventory, gear, next.ExperiencePoints);
        var money = await Pay(inventory, next);
        var upgraded = await inventory.UpdateItemInstanceData(instance.InstanceId!, new() { [InventoryItemInstance.GearLevelKey] = (level + 1).ToString() });

        // Set before OnGearUpgraded is called, so that they describe the new level while it runs.
        EventParameters.CurrentGear = new GearValue(gear);
        EventParameters.CurrentGearLevel = new IntValue(level + 1);
        EventParameters.CurrentGearExp = new IntValue(sparks.TotalSparksRemaining);
        await call.Player.OnGearUpgraded();
        return new UpgradeGearResponse
        {
            Gear = gear,
            GearItemInstanceId = instance.InstanceId,
            NewLevel = level + 1,
            RemainingExp = sparks.TotalSparksRemaining,
            CurrencySpentInfo = money,
            SparksConsumedInfo = sparks,
            NftDetails = upgraded.GetGearNftDetails(),
        };
    }

    private static async FrameTask<UpgradeGearSparksConsumedInfo> TakeSparks(ServerInventory inventory, Gear gear, int needed)
    {
        // Gear without a sparks item has a total of 0 and can only pass levels that need no
        // sparks.
        var owned = gear.SparksItem is { } item ? inventory.GetItemInstances(item) : [];
        var total = owned.GetTotalQuantity();
        if (total < needed)
            throw new Refusal(PlayFabErrorCode.InvalidItemProperties, "Not enough sparks.");
        // The check above ensures that the instances cover the amount, as Take itself would not
        // complain.
        var taken = await inventory.Take(owned, needed);
        // Needing 5 from instances of 3 and 4 leaves 2 in total: the first is listed as revoked,
        // the second as updated with a quantity of 2.
        return new()
        {
            TotalSparksConsumed = needed,
            TotalSparksRemaining = total - needed,
            UpdatedItemInstances = [.. taken.Where(instance => instance.Quantity > 0)],
            RevokedItemInstanceIds = [.. taken.Where(instance => instance.Quantity == 0).Select(instance => instance.InstanceId!)],
        };
    }

    private static async FrameTask<UpgradeGearCurrencySpentInfo?> Pay(ServerInventory inventory, GearLevel level)
    {
        // A level without a currency or a positive cost is free, and the answer then carries no
        // spending info.
        if (level.Currency is not { } currency || level.Cost <= 0)
            return null;
        // Read before the charge, because the answer reports both balances. The charge is a
        // negative grant and throws if the balance is too low.
        var before = inventory.GetCurrencyAmount(currency);
        return new() { Currency = currency, PreviousAmount = before, RemainingAmount = await inventory.GrantCurrency(currency, -level.Cost) };
    }
}
