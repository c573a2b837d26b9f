namespace Trailvex.Client.Events;

/// <summary>What the steps tab and the goal panel show of the gear that the goal pays sparks for.</summary>
internal static class StepGoalGear
{
    /// <summary>Calls back with the gear's image and its sparks' image once both are loaded. Never calls back when either is not set.</summary>
    public static void LoadPictures(this Gear gear, Action<Sprite, Sprite> show)
    {
        if (gear is { ImageReference: { HasId: true } image, SparksItem.ImageReference: { HasId: true } sparks })
            (image, sparks).LoadAndThen(show);
    }
}
