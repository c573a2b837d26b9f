/*
 * Raises a gear item by one level through the backend and brings the cached inventory, wallet and
 * data store flags into line. UpgradeGear sends the request, lets KeepUpgrade apply the answer and
 * ShowTeamUpgrade tell the party; a refusal goes to ExplainRefusedUpgrade, which picks the toast.
 * When the request runs into the backend's time limit, WaitForNftUpgrade polls the inventory
 * instead, and DescribeNftUpgrade builds the answer by comparing the state before with the state
 * after. The snapshots for that comparison must be taken before the first refresh, which replaces
 * the cached inventory and wallet.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;

namespace Trailvex.Client.Player;

// Upgrading gear with sparks and coins.
public partial class PlayerController
{
    private const string LevelKey = InventoryItemInstance.GearLevelKey;

    private static readonly TimeSpan nftUpgradePause = TimeSpan.FromSeconds(5);
    /// <summary>
    /// Checked after each poll. With a pause of 5 seconds, the sixth poll ends at about 30 seconds
    /// and is the last; slow refreshes leave room for fewer.
    /// </summary>
    private static readonly TimeSpan nftUpgradeLimit = TimeSpan.FromSeconds(30);

    /// <summary>Upgrades gear by one level. Null when the backend rejects it; the error has been shown to the player.</summary>
    public async FrameTask<UpgradeGearResponse?> UpgradeGear(InventoryItemInstance? item)
    {
        if (item == null)
        {
            log.Error("Cannot upgrade gear when item instance is null!");
            return null;
        }

        // Also taken when Item is null. Like the null check above, it only logs, so the caller
        // gets null without a toast.
        if (item.Item is not Gear gear)
        {
            log.Error("Cannot upgrade gear because item instance does not represent a gear item instance.");
            return null;
        }

        try
        {
            var answer = await PlayerService.Instance.UpgradeGear(item);
            KeepUpgrade(item, answer);
            // Not awaited, so the caller has its answer at once and a party message that fails
            // can't undo a finished upgrade.
            ShowTeamUpgrade(item, gear).Forget();
            return answer;
        }
        catch (RequestErrorException e) when (e.ErrorCode == PlayFabErrorCode.CloudScriptAzureFunctionsExecutionTimeLimitExceeded)
        {
            // An exception thrown during this wait leaves UpgradeGear, as the catch below covers
            // only the try block.
            return await WaitForNftUpgrade(item, gear, e);
        }
        catch (RequestErrorException e)
        {
            ExplainRefusedUpgrade(e);
            return null;
        }
    }

    /// <summary>Teammates see the worn gear's level and health, which the party's server only sends when gear is equipped.</summary>
    private async FrameTask ShowTeamUpgrade(InventoryItemInstance item, Gear gear)
    {
        // The message sets the worn gear, so sending it for an item that isn't worn would equip
        // that item.
        if (item.InstanceId != equippedGearInstanceId || !PartyController.Instance.IsInParty)
            return;
        try
        {
            await SendEquippedGear(gear, item, gear.Role);
        }
        catch (RequestErrorException e)
        {
            log.Warn($"The party does not know of the upgrade: {e.ErrorCode} {e.Message}");
        }
    }

    private void KeepUpgrade(InventoryItemInstance item, UpgradeGearResponse answer)
    {
        // The level is stored as text, 7 as "7", in the instance itself, so whoever holds the same
        // instance sees it too.
        item.Data[LevelKey] = $"{answer.NewLevel}";
        if (answer.CurrencySpentInfo is { Currency: { } currency } spent)
            wallet?[currency] = spent.RemainingAmount;
        foreach (var id in answer.SparksConsumedInfo?.RevokedItemInstanceIds ?? [])
            inventory?.Remove(id);
        foreach (var instance in answer.SparksConsumedInfo?.UpdatedItemInstances ?? [])
            inventory?[instance.InstanceId!] = instance;
        // Comes after the changes above, because the flags are computed from the cached items.
        UpdateDataStoreAfterInventoryUpdate();
        QuestController.Instance.DidPlayerActionDirtiedQuests = true;
    }

    /// <summary>
    /// Chooses the toast by error code. Where the cache may disagree with the backend, it also
    /// starts a refresh without awaiting it, so UpgradeGear can return null before the inventory is
    /// renewed.
    /// </summary>
    private void ExplainRefusedUpgrade(RequestErrorException e)
    {
        switch (e.ErrorCode)
        {
            case PlayFabErrorCode.InvalidParams or PlayFabErrorCode.ItemNotOwned or PlayFabErrorCode.InvalidItemId or PlayFabErrorCode.ContentNotFound:
                PushGenericErrorToast(e, "Unable to upgrade gear!");
                RefreshLocalPlayerInventory().Forget();
                break;
            case PlayFabErrorCode.UnknownError:
                PushGenericErrorToast(e, "Unknown error. Please try again later!");
                break;
            case PlayFabErrorCode.InsufficientFunds:
                PushGenericErrorToast(e, "Insufficient Coins");
                break;
            // Here this code means too few sparks; UpgradePlayerLevel reads the same code as too
            // little experience.
            case PlayFabErrorCode.InvalidItemProperties:
                PushGenericErrorToast(e, "Insufficient Sparks");
                break;
            case PlayFabErrorCode.LimitNotAnUpgradeOption:
                PushGenericErrorToast(e, "Gear has already reached max level!");
                break;
            default:
                PushGenericErrorToast(e);
                RefreshLocalPlayerInventory().Forget(); // a lost answer may hide an upgrade
                break;
        }
    }

    /// <summary>An NFT's upgrade may finish long after its request has failed, so the inventory is polled for the result.</summary>
    private async FrameTask<UpgradeGearResponse?> WaitForNftUpgrade(InventoryItemInstance item, Gear gear, RequestErrorException refusal)
    {
        var start = Time.UtcNow;
        var oldLevel = item.GetGearLevelOrOne();
        var oldSparks = GetCountOfSparksForGear(gear);
        // Copies, because Spend, KeepUpgrade and UpdateCachedInventory change the cached
        // dictionaries in place.
        Dictionary<string, InventoryItemInstance> oldInventory = new(inventory ?? []);
        Dictionary<VirtualCurrency, int> oldWallet = new(wallet ?? []);
        while (true)
        {
            PushGenericErrorToast(refusal, "Gear upgrading is taking longer than usual. Please wait!");
            await FrameTask.Delay(nftUpgradePause);
            // A rejected refresh returns normally and leaves the old inventory, so the level looks
            // unchanged and the loop polls again until the limit.
            await RefreshLocalPlayerInventory();
            var current = GetItemInstanceFromInstanceId(item.InstanceId) ?? item;
            var elapsed = Time.UtcNow - start;
            // Tested before the limit, so an upgrade that shows up in the last poll still counts.
            if (current.GetGearLevelOrOne() > oldLevel)
            {
                log.Info($"Upgrade of gear \"{gear.DisplayName}\" (ID=\"{gear.Id}\") was successful! "
                    + $"It just took an extra {(int)elapsed.TotalSeconds} seconds because NFTs are slow.");
                return DescribeNftUpgrade(current, gear, oldSparks, oldInventory, oldWallet);
            }

            if (elapsed >= nftUpgradeLimit)
            {
                log.Warn("Player NFT gear did not successfully upgrade within the extended wait time period.");
                PushGenericErrorToast(refusal, "Unable to upgrade special gear right now.");
                return null;
            }
        }
    }

    /// <summary>
    /// Must run after a refresh, since it reads the new state from the cache. Example: stacks of 30
    /// and 20 sparks become none and 10. The total falls from 50 to 10, so 40 were consumed; the
    /// first stack is listed as revoked, the second as updated.
    /// </summary>
    private UpgradeGearResponse DescribeNftUpgrade(
        InventoryItemInstance current,
        Gear gear,
        int oldSparks,
        Dictionary<string, InventoryItemInstance> oldInventory,
        Dictionary<VirtualCurrency, int> oldWallet)
    {
        var sparks = GetCountOfSparksForGear(gear);
        // Keeps the currencies whose amount differs from the snapshot; the answer takes the first,
        // or null when none has changed.
        var spent = oldWallet.Where(entry => GetCurrencyAmount(entry.Key) != entry.Value).Select(entry => new UpgradeGearCurrencySpentInfo
        {
            Currency = entry.Key,
            PreviousAmount = entry.Value,
            RemainingAmount = GetCurrencyAmount(entry.Key),
        });
        // Pairs each old stack of sparks with its present instance. A null New means that the
        // stack is gone.
        var sparksItems = oldInventory.Values
            .Where(old => old.Item == gear.SparksItem)
            .Select(old => (Old: old, New: GetItemInstanceFromInstanceId(old.InstanceId)))
            .ToList();
        return new()
        {
            Gear = gear,
            GearItemInstanceId = current.InstanceId,
            NewLevel = current.GetGearLevelOrOne(),
            RemainingExp = sparks,
            CurrencySpentInfo = spent.FirstOrDefault(),
            SparksConsumedInfo = new()
            {
                TotalSparksConsumed = Math.Abs(sparks - oldSparks),
                TotalSparksRemaining = sparks,
                UpdatedItemInstances = [.. sparksItems.Where(pair => pair.New != null && pair.New.Quantity != pair.Old.Quantity).Select(pair => pair.New!)],
                RevokedItemInstanceIds = [.. sparksItems.Where(pair => pair.New == null).Select(pair => pair.Old.InstanceId!)],
            },
            NftDetails = current.GetGearNftDetails(),
        };
    }
}
