#pragma once

#include "engine/drawing/Image.hpp"

namespace Ui {

// Makes a picture fill its parent, whatever the screen's shape: never distorted, and never smaller than it
// was drawn.
class CoversScreen final : public engine::Component {
public:
    void OnEnabled() override { Cover(); }
    void OnUpdate() override { Cover(); }

private:
    void Cover();
};

}
