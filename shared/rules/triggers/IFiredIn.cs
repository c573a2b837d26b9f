namespace OskelShared.Package.Rules;

/// <summary>Lets an <see cref="Trigger"/> be fired against <typeparamref name="C"/>.</summary>
public interface IFiredIn<C> : ITrigger<C> where C : class
{
    void ITrigger<C>.Fire(C tCtx) => ((Trigger)this).Fire(tCtx);

    FrameTask ITrigger<C>.FireAsync(C tCtx) => ((Trigger)this).FireAsync(tCtx);
}

/// <summary>What belongs to a character of a battle, and the character itself.</summary>
public interface IFiredByCharacters :
    IFiredIn<SkillContext>,
    IFiredIn<ObjectiveContext>,
    IFiredIn<ExpositionObjectiveContext>,
    IFiredIn<ISkillEffectContext>,
    IFiredIn<ICharacterContext>;

/// <summary>The six kinds of a battle.</summary>
public interface IFiredInBattle : IFiredByCharacters, IFiredIn<IGameContext>;
