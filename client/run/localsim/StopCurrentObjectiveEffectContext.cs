using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Run;

public class StopCurrentObjectiveEffectContext(StopCurrentObjectiveEffect effect) : EffectContext<StopCurrentObjectiveEffect>(effect)
{
    private static readonly ILog log = LogManager.GetLogger(nameof(StopCurrentObjectiveEffectContext));

    public override void Apply(TimeSpan elapsedTime, IGameContext? gameContext)
    {
        if (gameContext is BattleGameContext { CurrentObjective: { } objective })
        {
            log.Info("Terminating current live objective now.");
            objective.EndObjectiveNow();
            log.Info("Terminated current live objective.");
        }
        else
        {
            log.Info("Skipped ending live objective: No live objective.");
        }
        gameContext?.RemoveEffectContext(this);
    }
}
