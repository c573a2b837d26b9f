using Trailvex.Client.Host;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Run;

namespace Trailvex.Client.Player;

// The equipped gear. A change shows at once and is rolled back if the backend rejects it.
public partial class PlayerController
{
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

        var previousGear = EquippedGear;
        var previousItem = EquippedGearItem;
        EquippedGearItem = itemInstance;
        EquippedChangedLocally?.Invoke();
        try
        {
            await SendEquippedGear(gearToEquip, itemInstance, newRole ?? gearToEquip.Role);
            log.Info($"Successfully set equipped gear from: ({previousGear?.Name}) -> ({EquippedGear?.Name})");
            EquippedChangeConfirmed?.Invoke();
            return true;
        }
        catch (RequestErrorException e)
        {
            log.Error($"Error while setting the player's equipped gear from the server! Response: {e.ErrorCode} {e.Message}");
            EquippedGearItem = previousItem;
            EquippedChangedReverted?.Invoke();
            PushGenericErrorToast(e);
            throw;
        }
    }

    /// <summary>Looks the equipped gear's instance up in the cached inventory.</summary>
    public void UpdateEquippedGearInstance()
    {
        if (!string.IsNullOrEmpty(equippedGearInstanceId))
            equippedGearItem = GetItemInstanceFromInstanceId(equippedGearInstanceId);
        log.Info($"found equipped gear instance: {equippedGearItem != null}");
    }

    /// <summary>In a lobby or a party the change goes through the realtime server, which tells the teammates.</summary>
    private static async FrameTask SendEquippedGear(Gear gear, InventoryItemInstance? itemInstance, Role? role)
    {
        if (ActiveRunController.Instance.IsInLobby || PartyController.Instance.IsInParty)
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
