namespace Trailvex.Client.Run;

/// <summary>Reads what a message about an objective may carry or not.</summary>
internal static class ObjectiveValues
{
    public static float MissionPoints(this BaseObjectiveDetail detail) => detail.MissionPointsValue is INumericValue points ? points.AsFloat() : 0;

    public static bool EnemyExploded(this BaseObjectiveDetail detail) => detail.EnemyExplodedValue is BooleanValue { Value: true };
}
