using Trailvex.Client.Host;
using Trailvex.Client.RunScreens;

namespace Trailvex.Client.Run;

// After the match has been joined again, the first new objective tells where the run stands.
public partial class ActiveRunController
{
    private void OnRunReconnect()
    {
        IsReconnecting = true;
        ListenForObjectives(true);
    }

    private void ListenForObjectives(bool listen)
    {
        var downstream = DownstreamController.Instance;
        downstream.IntroObjectiveUpdate -= OnRunResumedAfterReconnect;
        downstream.OutroObjectiveUpdate -= OnRunResumedAfterReconnect;
        downstream.EnemyObjectiveUpdate -= OnRunResumedAfterReconnect;
        downstream.CollectionObjectiveUpdate -= OnRunResumedAfterReconnect;
        downstream.ExpositionObjectiveUpdate -= OnRunResumedAfterReconnect;
        downstream.SetBaselineObjectiveUpdate -= OnRunResumedAfterReconnect;
        if (!listen)
            return;

        downstream.IntroObjectiveUpdate += OnRunResumedAfterReconnect;
        downstream.OutroObjectiveUpdate += OnRunResumedAfterReconnect;
        downstream.EnemyObjectiveUpdate += OnRunResumedAfterReconnect;
        downstream.CollectionObjectiveUpdate += OnRunResumedAfterReconnect;
        downstream.ExpositionObjectiveUpdate += OnRunResumedAfterReconnect;
        downstream.SetBaselineObjectiveUpdate += OnRunResumedAfterReconnect;
    }

    private void OnRunResumedAfterReconnect(BaseObjectiveDetail detail)
    {
        if (MainProvider.Get<ActiveRunBattlePVC>(ActiveBattleRunPanel) is not { IsVisible: true })
        {
            log.Info("Disregarding update because run UI is not ready.");
            return;
        }
        if (detail is IntroObjectiveDetail or OutroObjectiveDetail or ExpositionObjectiveDetail)
        {
            log.Info("Resuming with exposition objective");
        }
        else if (detail.State == ObjectiveState.InProgress)
        {
            log.Info(detail is SetBaselineObjectiveDetail
                ? "Disregarding update from baseline objective in progress."
                : "Disregarding update from objective already in progress.");
            return;
        }

        log.Info($"detail resumed run with state: {detail.State}");
        if (CurrentRun is BattleActiveRun battle)
        {
            if (detail is SetBaselineObjectiveDetail && (detail.IsCompleted || detail.IsFailed))
                battle.BaselineIsSet = true;
            if (battle.BaselineIsSet)
                TakePacesFromSettings();
        }

        IsReconnecting = false;
        RunResumedAfterReconnect.Invoke();
        ListenForObjectives(false);
    }
}
