// The engine is one process-wide world, so tests take turns.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
