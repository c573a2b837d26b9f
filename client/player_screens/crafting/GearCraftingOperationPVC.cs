/*
 * Runs one gear craft from request to result. SetRecipe has to come first, since the later steps
 * read Recipe and RecipeDetail. ViewWillAppear notes which results the player lacks and starts the
 * request, ViewDidAppear shows the waiting picture and animation, and
 * WaitForModalCompletedOrCancelled awaits the stored CraftingTask, shows the gear and turns the
 * outcome into a CraftingResultState.
 */
using Trailvex.Client.Host;
using Trailvex.Client.UI;

namespace Trailvex.Client.PlayerScreens;

/// <summary>The modal popup that sends the craft request, animates the wait and shows the result.</summary>
public class GearCraftingOperationPVC : KelvadiPVCModalBehaviour<GearCraftingOperationPV, CraftingResultState>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(GearCraftingOperationPVC));

    /// <summary>The recipe's possible results that the player didn't own before the craft.</summary>
    private HashSet<BaseItem> unknownItems = [];

    public GearModCraftingRecipe Recipe { get; private set; } = null!;
    public CraftingRecipeDetail RecipeDetail { get; private set; } = null!;
    /// <summary>
    /// Set by ViewWillAppear and awaited by WaitForModalCompletedOrCancelled, so a request that
    /// fails while running surfaces there.
    /// </summary>
    public FrameTask<List<InventoryItemInstance>> CraftingTask { get; private set; }

    /// <summary>
    /// Null items are skipped. With A and B unknown before, a craft of B gives true and a craft of
    /// C gives false.
    /// </summary>
    public static bool IsCraftedItemNewToPlayer(HashSet<BaseItem> previouslyUnknownedItems, List<InventoryItemInstance> craftedItemInstances) =>
        craftedItemInstances.Exists(instance => instance.Item != null && previouslyUnknownedItems.Contains(instance.Item));

    /// <exception cref="ArgumentException">The recipe makes no gear.</exception>
    public void SetRecipe(CraftingRecipeDetail recipeDetail)
    {
        // The throw comes before either property is assigned, so a rejected recipe leaves the
        // earlier one in place.
        Recipe = recipeDetail.Recipe as GearModCraftingRecipe ?? throw new ArgumentException("Only gear mod recipes are supported!", nameof(recipeDetail));
        RecipeDetail = recipeDetail;
        log.Info($"Gear crafting operation recipe set to {((Asset)Recipe).Name} (ID=\"{Recipe.Id}\")");
    }

    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        // Has to run before the request starts: once the crafted gear is in the inventory, it
        // could count as owned and not be reported as new.
        unknownItems = GetItemTypesNotOwnedByPlayer();
        log.Info("Starting task to craft gear.");
        // Not awaited here, so the panel can appear and animate while the request runs.
        CraftingTask = CraftItem();
        log.Info("Started task to craft gear.");
    }

    public override void ViewDidAppear()
    {
        base.ViewDidAppear();
        log.Info("Preparing panel view.");
        if (GetGearCraftingWaitingImage() is { } picture)
            View!.SetGearImage(picture).Forget();
        View!.BeginWaitingAnimationLoop();
        log.Info("Prepared panel view.");
    }

    public override async FrameTask<CraftingResultState> WaitForModalCompletedOrCancelled()
    {
        List<InventoryItemInstance> crafted;
        try
        {
            crafted = await CraftingTask;
        }
        catch (RequestErrorException e) when (e.ErrorCode is PlayFabErrorCode.ItemNotAffordable or PlayFabErrorCode.InsufficientFunds)
        {
            return CraftingResultState.InsufficientResources;
        }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            // Any exception must complete the modal: it has no close button while it waits.
            if (e is not RequestErrorException)
                log.Error("Failed to craft gear", e);
            // Neither catch takes OperationCanceledException, so it goes on to the caller.
            return CraftingResultState.FatalError;
        }

        log.Info("Crafting completed successfully. Waiting for end of current loop in wait-loop animation.");
        await View!.EndWaitingAnimationAtEndOfCurrentLoopAsync().InThisSession();
        // Takes the first gear among the crafted instances and ignores other items beside it. An
        // empty list ends here too.
        if (crafted.Select(instance => instance.Item).OfType<Gear>().FirstOrDefault() is not { } gear)
        {
            log.Info("Animation loop finished. Unexpected crafting result. Non-gear item was crafted.");
            return CraftingResultState.UnexpectedCraftingResult;
        }

        // Gear other than the recipe's reference gear counts as elemental.
        var isElemental = gear.Id != Recipe.ReferenceGear?.Id;
        var isNew = IsCraftedItemNewToPlayer(unknownItems, crafted);
        log.Info($"Animation loop finished. Gear {gear.Name} was crafted. {nameof(isElemental)}:{isElemental}, {nameof(isNew)}:{isNew}");
        View.SetCraftedGear(gear, isNew, isElemental);
        var isDone = await View.WaitForModalCompleteOrCancelled();
        log.Info(isDone ? "User exited modal successfully." : "Modal display was cancelled.");
        return isDone ? CraftingResultState.Success : CraftingResultState.Cancelled;
    }

    /// <summary>The backend chooses the instances to consume.</summary>
    public FrameTask<List<InventoryItemInstance>> CraftItem() => CraftingController.Instance.CraftItemAsync(Recipe, null, serverAutoselectInputItems: true);

    /// <summary>The gear's picture when it is the only possible result, else the recipe's.</summary>
    public SpriteAssetReference? GetGearCraftingWaitingImage()
    {
        // Outputs with probability 0 are left out: the gear at 1 and another item at 0 give the
        // gear's picture, while 0.9 and 0.1 give the recipe's.
        var outcomes = PossibleOutputs.Where(output => output.Probability > 0).Select(output => output.ItemQuantity?.ItemId).ToList();
        return Recipe.ReferenceGear is { } gear && outcomes is [var only] && only == gear.Id ? gear.ImageReference : Recipe.ImageReference;
    }

    /// <summary>
    /// An item counts as owned if either lookup finds an instance. Outputs with probability 0 are
    /// kept here, and the set merges repeated items.
    /// </summary>
    public HashSet<BaseItem> GetItemTypesNotOwnedByPlayer() =>
        [.. PossibleOutputs.Select(output => output.ItemQuantity?.Item).OfType<BaseItem>()
            .Where(item => (playerController.GetItemInstanceFromItemCatalogue(item) ?? playerController.GetGearInstance(item as Gear)) == null)];

    /// <summary>
    /// Empty without a crafting output, and then no item counts as new.
    /// </summary>
    private List<CraftingRecipeDetail.OutputPossibility> PossibleOutputs => RecipeDetail.CraftingOutput?.PossibleOutputs ?? [];
}
