namespace Trailvex.Client.Store;

public partial class Tutorial
{
    /// <summary>Decides whether the tutorial may show.</summary>
    public abstract class Condition
    {
        public abstract bool Evaluate();
    }
}
