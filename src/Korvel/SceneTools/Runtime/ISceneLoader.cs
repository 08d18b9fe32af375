/*
 * Lets a button start a scene load without knowing the destination.
 */
namespace SceneTools;

public interface ISceneLoader
{
    void LoadScene();
}
