namespace Trailvex.Engine;

/// <summary>What the phone itself shows above the game.</summary>
internal sealed class PhoneScreen
{
    /// <summary>The index of the answer that the player picks.</summary>
    public FrameTask<int> Ask(string title, string text, params string[] answers) => FrameTask<int>.FromResult(answers.Length - 1);

    /// <summary>Whether the player has watched it to its end.</summary>
    public async FrameTask<bool> ShowAd()
    {
        await FrameTask.Delay(5000, DelayKind.Unscaled);
        return true;
    }
}
