using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

/// <summary>The panels of the home screen and its prompts.</summary>
[Panels]
public static class HomePanels
{
    [Panel<FindRunScreenPVC, FindRunScreenPV>(StackName.Main)]
    public const string Home = "panels/Home";

    [Panel<AgeAndTermsModalPopupPVC, AgeAndTermsModalPopupPV>(StackName.Main)]
    public const string AgeAndTerms = "panels/AgeAndTerms";

    [Panel<ReviewPromptPVC, ReviewPromptPV>(StackName.Critical)]
    public const string ReviewPrompt = "panels/ReviewPrompt";

    [Panel<LeaveFeedbackPVC, LeaveFeedbackPV>(StackName.Critical)]
    public const string LeaveFeedback = "panels/LeaveFeedback";

    [Panel<CrossPromoPromptPVC, CrossPromoPromptPV>(StackName.Critical)]
    public const string CrossPromoPrompt = "panels/CrossPromoPrompt";
}
