namespace Vantor
{
    /// <summary>The older form of the class, which the developer tools use.</summary>
    public class LocalSave : LocalSaveFile
    {
        /// <summary>Whether there is such a file.</summary>
        public virtual bool Open(string filename, string version, bool flag)
        {
            Init(filename, version, flag);
            return IsFileExist();
        }

        public virtual void Save<T>(T t) => SaveFile(t);
    }
}

namespace Vantor.Experimentals
{
    public delegate void OnSerialized(string json);

    /// <summary>The player's save.</summary>
    public class LocalSave : LocalSaveFile
    {
        public LocalSave(string filename, string version, bool flag) => Init(filename, version, flag);

        /// <summary>Whether there is such a file.</summary>
        public virtual bool Open() => IsFileExist();

        public string Serialize<T>(T t) => JsonHelper.SerializeObject(t);

        /// <param name="onSerialized">Gets the text before it is written.</param>
        public virtual void Save<T>(T t, OnSerialized onSerialized = null)
        {
            var json = Serialize(t);
            onSerialized?.Invoke(json);
            SaveFile(json);
        }

        /// <summary>Also where no save is yet.</summary>
        public static void SaveDataWithoutValidation(string path, string version, string jsonData) =>
            Write(path, version, false, jsonData);
    }
}
