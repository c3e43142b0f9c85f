#include "engine/storage/LogFile.hpp"

namespace engine {

namespace fs = std::filesystem;

LogFile::LogFile(fs::path path, std::size_t limit) : _path(std::move(path)), _limit(limit) {
    std::error_code none; // without a file the game plays on
    fs::create_directories(_path.parent_path(), none);
    _file.open(_path, std::ios::app);
    _size = fs::exists(_path, none) ? std::size_t(fs::file_size(_path, none)) : 0;
    _listener = DebugLog::Listen([this](LogChannel, std::string_view line) { Write(line); });
}

void LogFile::Write(std::string_view line) {
    if (_size > _limit) {
        _file.close();
        std::error_code none;
        fs::rename(_path, fs::path(_path).replace_extension(".old" + _path.extension().string()), none);
        _file.open(_path, std::ios::trunc);
        _size = 0;
    }
    if (!_file) { // the disk refused the line before; perhaps it takes this one
        _file.close();
        _file.open(_path, std::ios::app);
    }
    _file << line << std::endl; // a game that is killed leaves its last line too
    _size += line.size() + 1;
}

}
