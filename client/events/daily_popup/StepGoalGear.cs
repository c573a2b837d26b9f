namespace Trailvex.Client.Events;

/// <summary>What the steps tab and the goal panel show of the gear that the goal pays sparks for.</summary>
internal static class StepGoalGear
{
    /// <summary>Gives the gear's image and that of its sparks once both are loaded; never when one of them is not set.</summary>
    public static void LoadPictures(this Gear gear, Action<Sprite, Sprite> show)
    {
        if (gear is { ImageReference: { HasId: true } image, SparksItem.ImageReference: { HasId: true } sparks })
            (image, sparks).LoadAndThen(show);
    }
}
