#pragma once

#include "engine/tasks/Task.hpp"

namespace Ui {

class LoadingScreen;

class ILoadingScreen {
public:
    virtual ~ILoadingScreen() = default;
    virtual engine::Task<> FastShow() = 0;
    virtual engine::Task<> FastHide() = 0;
    virtual void Init(LoadingScreen& loadingScreen) = 0;
};

}
