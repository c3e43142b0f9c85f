#pragma once

#include "engine/tasks/Task.hpp"

#include <memory>

namespace Ui {

class LoadingScreen;

class ILoadingScreen {
public:
    virtual ~ILoadingScreen() = default;
    // Ends when the clouds cover the screen. They part again when the value goes, also after an error.
    virtual engine::Task<std::shared_ptr<void>> Cover() = 0;
    virtual engine::Task<> FastShow() = 0;
    virtual engine::Task<> FastHide() = 0;
    virtual void Init(LoadingScreen& loadingScreen) = 0;
};

}
