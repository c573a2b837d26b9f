/*
 * Builds the profile page of the caller or another player from the sections that the request
 * switches on. A block by the other player is checked before anything is loaded. Settings and
 * assets go only to their owner, whatever the request says, while the other sections are open to
 * both.
 */
namespace Trailvex.Server;

internal sealed class LookupPlayerProfile()
    : PlayerFunction<LookupPlayerProfileRequest, LookupPlayerProfileResponse>(PlayerFunctions.LookupPlayerProfile)
{
    /// <summary>
    /// The number passed to LoadTopGearList.
    /// </summary>
    private const int TopGearCount = 3;

    public override async FrameTask<LookupPlayerProfileResponse> Run(Call call, LookupPlayerProfileRequest request)
    {
        var (world, caller) = (call.World, call.Player.TitlePlayerId);
        // The relationship lookup is skipped for the caller's own profile, which reports
        // Relationship.None.
        var isOwn = request.TitlePlayerId is null || request.TitlePlayerId == caller;
        var relation = isOwn ? Relationship.None : world.Relationships.Between(caller, request.TitlePlayerId!);
        // The refusal speaks of a player not found, so the caller is not told of the block.
        if (relation.IsBlockedByOther)
            throw new Refusal(PlayFabErrorCode.AccountNotFound, "Player not found.");

        // The caller's own data comes from the current call and so includes its uncommitted
        // changes; another player is read through Peek.
        var player = isOwn ? call.Player : world.Peek(request.TitlePlayerId!);
        // Stays null when no additional statistics were requested, and is passed on like that to
        // LoadCustomStatistics.
        var statistics = request.IncludeAdditionalStatistics?.Select(id => world.Content.Get<StatisticDefinition>(id)!).ToList();
        return new LookupPlayerProfileResponse
        {
            TitlePlayerId = player.TitlePlayerId,
            DisplayName = player.DisplayName,
            PlayerLevel = player.PlayerLevel,
            PlayerExp = player.PlayerExp,
            PlayerSettings = isOwn && request.IncludeSettings ? player.Account.Settings : null,
            RoleAndLoadout = request.IncludeRoleAndLoadout ? await player.GetRoleAndGear() : null,
            TopGear = request.IncludeTopGear ? await player.LoadTopGearList(TopGearCount) : [],
            Assets = isOwn && request.IncludeAssets ? AssetsOf(player) : null,
            PlayerStatistics = request.IncludeBasicStatistics ? await player.LoadProfileStatistics() : null,
            AdditionalPlayerStatistics = await player.LoadCustomStatistics(statistics),
            OnlineStatus = world.StatusOf(player.TitlePlayerId),
            RelationshipType = relation.Type,
            TheyStartedRelationship = relation.IsStartedByOther,
        };
    }

    /// <summary>
    /// The wallet gets one entry for every currency defined in the content, not just for those the
    /// player holds. Disabled recipes are left out.
    /// </summary>
    private static PlayerAssetsDetail AssetsOf(ServerPlayer player) => new()
    {
        InventoryItems = [.. player.Inventory.All],
        Wallet = [.. player.World.Content.All<VirtualCurrency>().Select(currency =>
            new CurrencyQuantityDetail { CurrencyId = currency.Id, Quantity = player.Inventory.GetCurrencyAmount(currency) })],
        CraftingRecipes = [.. player.World.Content.All<CraftingRecipe>().Where(recipe => recipe.Enabled).Select(recipe => recipe.ToDetail(player))],
    };
}
