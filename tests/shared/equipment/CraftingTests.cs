/*
 * Checks that a crafting recipe, whose quantities and weights are value objects, is resolved into
 * plain numbers for one player's context.
 */
namespace OskelShared.Tests;

public class CraftingTests
{
    private static readonly Item loose = new() { Id = "loose" };
    private static readonly Item stack = new() { Id = "stack", Stackable = true };

    [Fact]
    public void A_recipe_is_worked_out_for_one_player()
    {
        var recipe = new CraftingRecipe
        {
            Id = "bag",
            ItemInputs = [new() { Item = stack, QuantityValue = new ThisCharactersPlayerLevel() }, new() { Item = loose, QuantityValue = new IntValue(4) }],
            CurrencyInputs = [new() { Currency = new() { Id = "coins" }, QuantityValue = new IntValue(50) }],
            RecipeOutputs = [Output(1), Output(3), Output(0), Output(0.0005f)],
        };

        var detail = recipe.ToDetail(new PersistentPlayer { PlayerLevel = 7 }.Context);

        Assert.Equal([("stack", 7), ("loose", 1)], detail.CraftingInputs!.Items!.Select(item => (item.ItemId!, item.Quantity)));
        Assert.Equal([("coins", 50)], detail.CraftingInputs.Currencies!.Select(currency => (currency.CurrencyId!, currency.Quantity)));
        Assert.Equal([0.25, 0.75], detail.CraftingOutput!.PossibleOutputs!.Select(output => output.Probability));
    }

    private static CraftingRecipeOutputItem Output(float weight) =>
        new() { Item = stack, QuantityValue = new IntValue(1), WeightValue = new FloatValue(weight) };
}
