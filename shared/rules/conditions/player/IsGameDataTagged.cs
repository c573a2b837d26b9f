namespace OskelShared.Package.Rules;

/// <summary>Whether a piece of content has all of the tags, itself or through the parents of its tags.</summary>
public sealed class IsGameDataTagged : Condition, ITestedInBattle, ITestedInPlayersLife
{
    [CollectionLength(MinCount = 1, AllowNull = false, AllowNullElements = false)]
    public List<GameDataTag> tags = [];

    [DynamicContext, GameDataValue] public IValue? Value;

    protected internal override bool Test<C>(C context, int decisionId) =>
        (Value.ProvideIn(context) as IGameDataValue)?.AsGameData() is { } content && tags.TrueForAll(content.HasTag);
}
