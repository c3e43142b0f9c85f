#pragma once

#include "engine/drawing/Image.hpp"
#include "engine/ui/Button.hpp"

// Name one part of an actor, for those who find it by its kind.
namespace Ui {

class ButtonMonoComponent final : public engine::Component {
public:
    engine::Ref<engine::Button> Button;
    void OnDestroyed() override {
        if (Button)
            Button->Clicked.Clear();
    }

private:
    BOOST_DESCRIBE_CLASS(ButtonMonoComponent, (), (Button), (), ())
};

class CanvasGroupMonoComponent final : public engine::Component {
public:
    engine::Ref<engine::CanvasGroup> CanvasGroup;

private:
    BOOST_DESCRIBE_CLASS(CanvasGroupMonoComponent, (), (CanvasGroup), (), ())
};

class ImageMonoComponent final : public engine::Component {
public:
    engine::Ref<engine::Image> Image;

private:
    BOOST_DESCRIBE_CLASS(ImageMonoComponent, (), (Image), (), ())
};

// Marks an actor that is done.
class CompletedTagMonoComponent final : public engine::Component {};

}
