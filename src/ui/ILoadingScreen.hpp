#pragma once

#include "engine/tasks/Task.hpp"

namespace Ui {

class LoadingScreen;

// Covers the screen while a game mode is loaded.
class ILoadingScreen {
public:
    virtual ~ILoadingScreen() = default;
    virtual engine::Task<> FastShow() = 0;
    virtual engine::Task<> FastHide() = 0;
    virtual void Init(LoadingScreen& loadingScreen) = 0;
};

}
