#pragma once

#include "engine/tasks/Task.hpp"

namespace Features::Collections {

// Saves the album.
class ICollectableSaveLoadService {
public:
    virtual ~ICollectableSaveLoadService() = default;
    virtual engine::Task<> Save() = 0;
    virtual void CleanUp() = 0;
};

}
