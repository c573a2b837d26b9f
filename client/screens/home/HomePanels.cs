/*
 * Names the home screen's panels and ties each asset path to its controller, its view and the
 * stack it opens on. The last path segment matters too: MainTabs compares "Home" from
 * "panels/Home" with the current panel's name.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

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

    [Panel<ToastPVC, ToastPV>(StackName.Toast)]
    public const string MailSentToast = "panels/MailSentToast";
}
