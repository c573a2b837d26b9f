using Trailvex.Client.Host;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Run;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Player;

// The equipped gear. A change shows at once and is rolled back if the backend rejects it.
public partial class PlayerController
{
    /// <summary>Changes reach the backend in the order in which they were made.</summary>
    private readonly TurnQueue gearChanges = new();

    private int latestGearChange;

    /// <summary>What the backend has the player wear while changes are on their way; otherwise null.</summary>
    private InventoryItemInstance? gearBeforeChanges;

    private string? equippedGearInstanceId;
    private InventoryItemInstance? equippedGearItem;

    public event Action? EquippedChangedLocally;
    public event Action? EquippedChangeConfirmed;
    public event Action? EquippedChangedReverted;

    public InventoryItemInstance? EquippedGearItem
    {
        get
        {
            if (inventory != null && equippedGearItem?.InstanceId != equippedGearInstanceId)
                equippedGearItem = GetItemInstanceFromInstanceId(equippedGearInstanceId);
            return equippedGearItem;
        }
        set
        {
            equippedGearItem = value;
            equippedGearInstanceId = value?.InstanceId;
        }
    }

    public Gear? EquippedGear => EquippedGearItem?.Item as Gear;
    public int EquippedGearLevel => EquippedGearItem.GetGearLevelOrOne();
    public int EquippedGearExp => GetCountOfSparksForGear(EquippedGearItem);
    public Role? CurrentRole => EquippedGear?.Role;

    /// <summary>The gear's experience: how many of its sparks the player has.</summary>
    public static int GetCountOfSparksForGear(Gear? gear) => gear?.SparksItem is { } sparks ? Instance.GetItemQuantityInInventory(sparks) : 0;

    /// <inheritdoc cref="GetCountOfSparksForGear(Gear?)"/>
    public static int GetCountOfSparksForGear(InventoryItemInstance? itemInstance) => GetCountOfSparksForGear(itemInstance?.Item as Gear);

    /// <summary>Fetches the equipped gear from the backend.</summary>
    public async FrameTask<GetPlayerRoleAndLoadoutResponse> GetEquippedGear()
    {
        var answer = await PlayerService.Instance.GetEquippedGear();
        equippedGearInstanceId = answer.GearItemInstanceId;
        log.Info("Fetched players equipped gear");
        return answer;
    }

    /// <summary>Equips gear; false for null. If the backend rejects it, the change is rolled back and the error thrown.</summary>
    /// <param name="newRole">Null uses the gear's own role.</param>
    public async FrameTask<bool> SetEquippedGear(Gear? gearToEquip, InventoryItemInstance? itemInstance, Role? newRole)
    {
        if (gearToEquip == null)
        {
            log.Error("Attempting to equip a null piece of gear !");
            return false;
        }

        var (previousGear, change) = (EquippedGear, ++latestGearChange);
        gearBeforeChanges ??= EquippedGearItem;
        EquippedGearItem = itemInstance;
        EquippedChangedLocally?.Invoke();
        return await gearChanges.Run(async () =>
        {
            try
            {
                await SendEquippedGear(gearToEquip, itemInstance, newRole ?? gearToEquip.Role);
                gearBeforeChanges = itemInstance;
                log.Info($"Successfully set equipped gear from: ({previousGear?.Name}) -> ({EquippedGear?.Name})");
                EquippedChangeConfirmed?.Invoke();
                return true;
            }
            catch (RequestErrorException e)
            {
                log.Error($"Error while setting the player's equipped gear from the server! Response: {e.ErrorCode} {e.Message}");
                if (change == latestGearChange)
                    EquippedGearItem = gearBeforeChanges;
                EquippedChangedReverted?.Invoke();
                PushGenericErrorToast(e);
                throw;
            }
            finally
            {
                if (change == latestGearChange)
                    gearBeforeChanges = null;
            }
        });
    }

    /// <summary>Completes when the backend knows what the player wears. False when a change has failed, and other gear is worn again.</summary>
    public async FrameTask<bool> WaitForGearChanges()
    {
        var chosen = equippedGearInstanceId;
        await gearChanges.Run(() => FrameTask.CompletedTask).InThisSession();
        return equippedGearInstanceId == chosen;
    }

    /// <summary>Looks the equipped gear's instance up in the cached inventory.</summary>
    public void UpdateEquippedGearInstance()
    {
        if (!string.IsNullOrEmpty(equippedGearInstanceId))
            equippedGearItem = GetItemInstanceFromInstanceId(equippedGearInstanceId);
        log.Info($"found equipped gear instance: {equippedGearItem != null}");
    }

    /// <summary>In a match's lobby or a party the change goes through the realtime server, which tells the teammates.</summary>
    private static async FrameTask SendEquippedGear(Gear gear, InventoryItemInstance? itemInstance, Role? role)
    {
        if (ActiveRunController.Instance is { IsInLobby: true, IsRunLocallySimulated: false } || PartyController.Instance.IsInParty)
        {
            log.Info("Sending gear update request via websocket");
            await DownstreamController.Instance.SendAndWaitForResponse<SuccessVoid>(new SetPlayerRoleAndLoadoutRequest
            {
                GearId = gear.Id,
                GearItemInstanceId = itemInstance?.InstanceId,
                RoleId = role?.Id,
            });
        }
        else
        {
            log.Info("Sending gear update request via function");
            await PlayerService.Instance.SetEquippedGear(gear, itemInstance);
        }
    }
}
