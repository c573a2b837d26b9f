/*
 * Makes an item from a recipe in the caller's turn. Run refuses a recipe that is disabled or has
 * no outputs, takes the input items and then the currencies, and grants one output drawn by
 * probability. A refusal at any step also undoes what was taken before it, because the turn
 * commits as a whole.
 */
namespace Trailvex.Server;

internal sealed class CraftItem() : PlayerFunction<CraftingRequest, CraftingResponse>(CraftingFunctions.CraftItem)
{
    public override async FrameTask<CraftingResponse> Run(Call call, CraftingRequest request)
    {
        var inventory = call.Player.Inventory;
        var recipe = call.World.Content.Get<CraftingRecipe>(request.RecipeId)!;
        var detail = recipe.ToDetail(call.Player);
        if (!recipe.Enabled || detail.CraftingOutput!.PossibleOutputs is not { Count: > 0 } outputs)
            throw new Refusal(PlayFabErrorCode.EconomyServiceUnavailable, "Nothing can be made with this recipe.");

        var consumed = new List<InventoryItemInstance>();
        foreach (var input in detail.CraftingInputs!.Items!)
            consumed.AddRange(await Take(call.Player, input, request));
        // Spends each currency by granting a negative amount.
        foreach (var input in detail.CraftingInputs.Currencies!)
            await inventory.GrantCurrency(input.Currency!, -input.Quantity);
        var output = Draw(outputs).ItemQuantity!;
        return new CraftingResponse
        {
            RecipeId = recipe.Id,
            ConsumedInventoryItemInstances = consumed,
            ConsumedCurrencies = [.. detail.CraftingInputs.Currencies.Select(Remainder)],
            CraftedItemInstances = await inventory.GrantItem(output.Item!, null, output.Quantity),
        };

        // Called after the spending, so the quantity is the balance that is left, not the amount
        // consumed.
        CurrencyQuantityDetail Remainder(CurrencyQuantityDetail input) =>
            new() { CurrencyId = input.CurrencyId, Quantity = inventory.GetCurrencyAmount(input.Currency!) };
    }

    /// <summary>Consumes the chosen instances, or any; never the equipped gear.</summary>
    private static async FrameTask<List<InventoryItemInstance>> Take(ServerPlayer player, ItemQuantityDetail input, CraftingRequest request)
    {
        // Without automatic selection, a missing list of instance ids leaves nothing usable.
        var usable = player.Inventory.GetItemInstances(input.Item!)
            .Where(instance => instance.InstanceId != player.Account.GearInstanceId)
            .Where(instance => request.AutoSelectCraftingItemInstances || request.ItemInstanceIds?.Contains(instance.InstanceId!) == true)
            .ToList();
        return usable.GetTotalQuantity() >= input.Quantity
            ? await player.Inventory.Take(usable, input.Quantity)
            : throw new Refusal(PlayFabErrorCode.ItemNotAffordable, $"Not enough {input.Item!.DisplayName}.");
    }

    private static CraftingRecipeDetail.OutputPossibility Draw(List<CraftingRecipeDetail.OutputPossibility> outputs)
    {
        // With probabilities 0.7 and 0.3, a draw of 0.8 leaves 0.1 after the first output and
        // falls below zero at the second, which is returned.
        var drawn = RandomUtils.NextDouble();
        foreach (var output in outputs)
            if ((drawn -= output.Probability) < 0)
                return output;
        // Reached when the probabilities add up to no more than the draw, for example through
        // rounding. Run has checked that the list isn't empty.
        return outputs[^1];
    }
}
