#pragma once

#include "engine/drawing/Image.hpp"

namespace Ui {

// Makes a picture just large enough to fill its parent, whatever the screen's shape, and never distorts it.
class CoversScreen final : public engine::Component {
public:
    void OnEnabled() override { Cover(); }
    void OnUpdate() override { Cover(); }

private:
    void Cover();
};

}
